/*
 * Turns touches on a water surface into waves, drops, sound and rings. Landing does all of it at
 * once, dragging only makes waves and now and then a ring. The water and the sound must be set
 * before the first touch; the ripples may be left out.
 */
using Stage;

namespace Director.Trials;

/// <summary>Splashes where a finger lands, and makes waves while one is drawn through it.</summary>
internal sealed class SplashedWater : Component, IPointerDown, IDrag
{
    internal WaterSurface _water = null!;
    internal SoundClip _sound = null!;

    /// <summary>Rings around the finger, on water that is seen from above.</summary>
    internal ParticleEmitter? _ripples;

    /// <summary>For <see cref="WaterSurface.Splash"/>.</summary>
    public static Template Drops()
    {
        // Looked up once, outside the factory, so that all copies made from the template share the
        // sprite.
        var drop = Content.Art("drop");
        return new Template("Drops", () => new SceneObject("Drops", new ParticleEmitter
        {
            Sprites = [drop],
            Shape = new ConeShape { Opening = 70, Width = 0.8f },
            Loops = false,
            Burst = 22,
            Life = (0.5f, 1.1f),
            Speed = (3, 8),
            Size = (0.4f, 1),
            Force = (0, -9.81f),
            StartColor = (Color.Parse("#5fb4e0"), Color.Parse("#d6f1fc")),
            ColorOverLife = new Gradient { Alphas = [(0.7f, 1), (1, 0)] },
        }));
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        var at = pointer.PointAt();
        _water.Wave(at, width: 1.5f, speed: -3);
        // The drops start from the surface above or below the finger; where the water gives no
        // height, from the finger itself.
        _water.SplashAt(at.WithY(_water.HeightAt(at.X) ?? at.Y), speed: 5);
        _sound.PlayOnce();
        _ripples?.EmitAt(at, 1);
    }

    /// <summary>
    /// Each drag event has a chance of 0.15 to add a ring, about 15 in 100 events, so a long stroke
    /// isn't covered with them.
    /// </summary>
    public void OnDrag(PointerEvent pointer)
    {
        var at = pointer.PointAt();
        _water.Wave(at, width: 1.2f, speed: 2);
        if (Chance.Share() < 0.15f)
            _ripples?.EmitAt(at, 1);
    }
}
