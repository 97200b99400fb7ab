namespace Playhouse.Games.Planes;

/// <summary>Something that is eaten piece by piece.</summary>
public interface IEatable
{
    void EatPart();

    void EatWhole();
}
