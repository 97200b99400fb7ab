namespace Playhouse.Games.Boats;

/// <summary>Brings a gull to one place in four.</summary>
public abstract class GullPlaces : Component
{
    /// <summary>The kinds of gulls.</summary>
    internal Template[] _templates = [];

    /// <summary>The places.</summary>
    internal Transform[] _target = [];

    /// <summary>The height above its place from which a gull comes.</summary>
    internal float yOffset;

    private const int PlacesForGull = 4;

    // How far to the left of its place a gull begins.
    private const float NearestStart = 6;
    private const float FarthestStart = 17;

    private URandom _rand = null!;

    protected override void OnStart()
    {
        _rand = new URandom(0, _templates.Length - 1);
        Generate();
    }

    public void Generate()
    {
        if (_templates.Length == 0)
            return;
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
