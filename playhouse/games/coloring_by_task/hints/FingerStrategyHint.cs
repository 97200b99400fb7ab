using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Leads the hand to one of several things, such as the ways to play.</summary>
internal sealed class FingerStrategyHint : Component
{
    /// <summary>What the hand points at.</summary>
    internal Transform _finger = null!;
    internal IRandomizer _randomizer = null!;
    internal List<Transform> _transforms = [];

    /// <summary>Offset of the hand, in the units of the things that it points at: pixels on a canvas.</summary>
    internal Vector3 _offset = (-0.3f, 0, 0);

    public void SetNextPosition()
    {
        _randomizer.SetMax(_transforms.Count);
        SetPosition(_randomizer.GetIndex());
    }

    public void SetPosition(int index) => _finger.Position = _transforms[index].Position + _offset;
}
