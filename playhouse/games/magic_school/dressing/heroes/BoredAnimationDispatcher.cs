using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Lets one of the heroes get bored, or two at once.</summary>
public sealed class BoredAnimationDispatcher : Component
{
    internal HeroName[] _heroNames = [];
    internal IRandomizer _randomizer = null!;

    /// <summary>Two get bored when the second randomizer's index isn't above it.</summary>
    internal int _multipleBoredChance;
    internal IRandomizer _multipleBoredRandomizer = null!;

    public void SetRandomMax() => _randomizer.SetMax(_heroNames.Length);

    public void SetHeroBored()
    {
        var index = GetHeroBored();
        DispatchHeroName(index);
        if (IsMultipleHeroBored())
            SetMultipleHeroBored(index);
    }

    public int GetHeroBored() => _randomizer.GetIndex();

    public void DispatchHeroName(int index) => Signals.Get<SetHeroBoredSignal>().Dispatch(_heroNames[index]);

    public bool IsMultipleHeroBored() => _multipleBoredChance >= _multipleBoredRandomizer.GetIndex();

    /// <param name="denyHeroNumber">The one that is bored already.</param>
    public void SetMultipleHeroBored(int denyHeroNumber)
    {
        if (_heroNames.Length < 2)
            return;
        var index = denyHeroNumber;
        while (index == denyHeroNumber)
            index = GetHeroBored();
        DispatchHeroName(index);
    }
}
