namespace Playhouse.Games.Planes;

/// <summary>A part of a jelly monster that does one thing when its turn comes.</summary>
public interface IJellyMonsterReceiver
{
    void Notify();
}
