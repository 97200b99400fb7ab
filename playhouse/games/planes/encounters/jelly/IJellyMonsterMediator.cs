namespace Playhouse.Games.Planes;

/// <summary>Hears of all that happens to a jelly monster, and tells its parts what to do.</summary>
public interface IJellyMonsterMediator
{
    void PerformAction(JellyMonsterAction action);
}
