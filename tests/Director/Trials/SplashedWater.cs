using Stage;

namespace Director.Trials;

/// <summary>Splashes where a finger lands, and makes waves while one is drawn through it.</summary>
internal sealed class SplashedWater : Component, IPointerDown, IDrag
{
    internal WaterSurface _water = null!;
    internal SoundClip _sound = null!;

    public void OnPointerDown(PointerEvent pointer)
    {
        var at = pointer.PointAt();
        _water.Wave(at, width: 1.5f, speed: -3);
        _water.SplashAt(at.WithY(_water.HeightAt(at.X) ?? at.Y), speed: 5);
        _sound.PlayOnce();
    }

    public void OnDrag(PointerEvent pointer) => _water.Wave(pointer.PointAt(), width: 1.2f, speed: 2);
}
