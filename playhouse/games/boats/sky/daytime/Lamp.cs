using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>A lamp, or all windows of a house. A touch lets it shine for a moment, by day too.</summary>
internal sealed class Lamp : Component
{
    private const float FlickerSeconds = 0.12f;
    private const float ShineSeconds = 1.8f;

    private SpriteRenderer[] _pictures = [];
    private Material? _usual;

    protected override void OnWake()
    {
        _pictures = [.. SceneObject.GetAllBelow<SpriteRenderer>(Search.All)];
        _usual = _pictures.FirstOrDefault()?.Material;
    }

    protected override void OnDisable() => GoOut();

    public void Shine()
    {
        CancelDelays();
        Switch(true);
        Delay(GoOut, ShineSeconds);
    }

    /// <summary>Shines, and goes out once for an instant, so that a touch is answered at night too.</summary>
    public void Flicker()
    {
        Shine();
        Delay(() => Switch(false), FlickerSeconds);
        Delay(() => Switch(true), 2 * FlickerSeconds);
    }

    /// <summary>Brings it back to how it looks at this time of the day.</summary>
    private void GoOut()
    {
        Switch(true);
        foreach (var picture in _pictures)
            picture.Material = _usual;
    }

    private void Switch(bool isOn)
    {
        foreach (var picture in _pictures)
        {
            picture.Enabled = isOn;
            picture.Material = null;
        }
    }
}
