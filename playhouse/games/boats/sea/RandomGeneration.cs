namespace Playhouse.Games.Boats;

/// <summary>Places scenery along the way, another each time.</summary>
public class RandomGeneration : Component
{
    internal Template[] _templates = [];

    /// <summary>The length of the stretch, from its own place to the right.</summary>
    internal float _distance = 100;

    /// <summary>How far from its own place the first one stands.</summary>
    internal float initElapsedDistance;

    /// <summary>The least and greatest way from one to the next.</summary>
    internal Vector2 _intervalMinMax = (2, 10);

    /// <summary>The greatest way up or down from the height of the template.</summary>
    internal float _verticalOffsetMinMax;

    /// <summary>What those that have a <see cref="LinkPosition"/> follow.</summary>
    internal Transform? _setLPTarget;

    /// <summary>At once, and not only before the first frame.</summary>
    internal bool _onAwake;

    /// <summary>Keeps a row whose things have no distance from being endless.</summary>
    private const float LeastStep = 0.1f;

    private bool _isGenerated;
    private float _elapsed;
    private URandom _rand = null!;

    protected override void OnWake()
    {
        _rand = new URandom(0, _templates.Length - 1);
        _elapsed += initElapsedDistance;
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
        while (_elapsed < _distance)
        {
            Place(_templates[_rand.Next()].Make(SceneObject));
            _elapsed += MathF.Max(LeastStep, Chance.Range(_intervalMinMax.X, _intervalMinMax.Y));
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

    protected virtual void Handle(SceneObject copy) { }

    private void Place(SceneObject copy)
    {
        var height = copy.Transform.Position.Y + Chance.Range(-_verticalOffsetMinMax, _verticalOffsetMinMax);
        copy.Transform.SetPositionXY(Transform.Position.X + _elapsed, height);
        Handle(copy);
        if (_setLPTarget != null)
            copy.Get<LinkPosition>()?.target = _setLPTarget;
    }
}
