namespace Playhouse.Games.Boats;

/// <summary>Places scenery along the way, another each time.</summary>
public class RandomGeneration : RoutePlacer
{
    internal Template[] _templates = [];

    /// <summary>The greatest way up or down from the height of the template.</summary>
    internal float _verticalOffsetMinMax;

    /// <summary>Places its things as soon as it wakes, and not only before the first frame.</summary>
    internal bool _onAwake;

    private bool _isGenerated;
    private URandom _rand = null!;

    protected override void OnWake()
    {
        base.OnWake();
        _rand = new URandom(0, _templates.Length - 1);
        if (_onAwake)
            Generate();
    }

    protected override void OnStart()
    {
        if (!_isGenerated)
            Generate();
    }

    public void Generate()
    {
        if (!CanGenerate())
            return;
        _isGenerated = true;
        for (; _elapsed < _distance; GoOn())
        {
            var copy = _templates[_rand.Next()].Make(SceneObject);
            Place(copy, copy.Transform.Position.Y + Chance.Range(-_verticalOffsetMinMax, _verticalOffsetMinMax));
        }
    }

    /// <summary>The finish port has no scenery of its own.</summary>
    public bool CanGenerate()
    {
        var isAtFinish = SceneObject.Parent?.Name.EndsWith(ConstantsBoat.finishPort_postfix, StringComparison.OrdinalIgnoreCase) == true;
        if (isAtFinish || _templates.Length == 0)
            return false;
        if (_distance > 0)
            return true;
        Log.Error("Track length < 0");
        return false;
    }
}
