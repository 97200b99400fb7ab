namespace Playhouse.Games.Boats;

/// <summary>Brings a gull to one place in four.</summary>
public abstract class GullPlaces : Component
{
    /// <summary>Of gulls.</summary>
    internal Template[] _templates = [];
    internal Transform[] _target = [];

    /// <summary>The height above its place at which a gull begins.</summary>
    internal float yOffset;

    private const int PlacesForGull = 4;

    // To the left of its place.
    private const float NearestStart = 6;
    private const float FarthestStart = 17;

    private URandom _rand = null!;
    private bool _isGenerated;

    protected override void OnStart()
    {
        _rand = new URandom(0, _templates.Length - 1);
        if (!_isGenerated)
            Generate();
    }

    public void Generate()
    {
        if (_templates.Length == 0)
            return;
        _isGenerated = true;
        foreach (var place in _target)
        {
            var template = _templates[_rand.Next()];
            var distance = Chance.Range(NearestStart, FarthestStart);
            if (Chance.Range(0, PlacesForGull) == 0)
                Add(template, place, distance);
        }
    }

    private void Add(Template template, Transform place, float distance)
    {
        var gull = template.Make(place.Position + (-distance, yOffset, 0), parent: SceneObject).Get<SeaGull>()!;
        (gull.target, gull.yOffset) = (place, yOffset);
    }
}
