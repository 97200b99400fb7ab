/*
 * Builds the row once in OnStart, from randomly picked templates, and keeps the fades found below
 * this object. TurnOn and TurnOff pass the call on to each of them. Until the row is built, or
 * without templates, the list is empty and both do nothing.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>A row of constellations that appear and disappear together.</summary>
public sealed class ConstellationControl : Component
{
    internal Template[] _constellations = [];

    /// <summary>The distance from one to the next.</summary>
    internal float _interval = 13;

    /// <summary>How far to the left the row begins.</summary>
    internal float _distanceCoefficient = 0.75f;
    internal int _totalAmount = 6;

    private IReadOnlyList<ConstellationFade> _constellationFade = [];

    protected override void OnStart()
    {
        if (_constellations.Length == 0)
            return;
        var rand = new URandom(0, _constellations.Length - 1);
        // With 13, 0.75 and 6 the row begins 13 * 0.75 * 4 = 39 units left of the viewer and ends
        // 26 units to the right.
        var first = BoatsManager.ViewerX - _interval * _distanceCoefficient * (_totalAmount - 2);
        for (var i = 0; i < _totalAmount; i++)
            _constellations[rand.Next()].Make((first + i * _interval, Transform.Position.Y, 0), parent: SceneObject);
        _constellationFade = SceneObject.GetAllBelow<ConstellationFade>(Search.All);
    }

    public void TurnOn()
    {
        foreach (var constellation in _constellationFade)
            constellation.ConstellationFadeIn();
    }

    public void TurnOff()
    {
        foreach (var constellation in _constellationFade)
            constellation.ConstellationFadeOut();
    }
}
