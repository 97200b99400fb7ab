namespace Playhouse.Games.Cooking;

/// <summary>Something for which mouths open.</summary>
public interface IEatable
{
    bool CanEat();
}
