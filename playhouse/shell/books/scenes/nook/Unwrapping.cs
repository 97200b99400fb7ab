using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>While it is switched on, the bow of a present comes loose and its paper falls off.</summary>
internal sealed class Unwrapping : Component
{
    /// <summary>The present as it lies there, in whose place this plays.</summary>
    internal SceneObject _wrapped = null!;

    private static readonly Clip _comesOff = new("comes off", FairyTailsBook.UnwrapSeconds,
        Clip.Scale("bow", (0, 1), (0.12f, 0.85f), (0.3f, 1.35f), (0.5f, 1.2f)),
        Clip.Move("bow", (0.2f, 0, 0), (0.45f, 0, 0.9f), (0.9f, 0.2f, -2.4f)),
        Clip.Turn("bow", (0.2f, 0), (0.9f, -70)),
        Clip.Fade("bow", (0.6f, 1), (0.9f, 0)),
        Clip.Scale("ribbon", (0.2f, 1), (0.5f, 1.25f)),
        Clip.Fade("ribbon", (0.25f, 1), (0.5f, 0)),
        Clip.Move("paper-left", (0.4f, 0, 0), (0.6f, -0.5f, 0.15f), (1.15f, -1.8f, -1.6f)),
        Clip.Turn("paper-left", (0.4f, 0), (1.15f, 38)),
        Clip.Fade("paper-left", (0.8f, 1), (1.15f, 0)),
        Clip.Move("paper-right", (0.4f, 0, 0), (0.6f, 0.5f, 0.15f), (1.15f, 1.8f, -1.6f)),
        Clip.Turn("paper-right", (0.4f, 0), (1.15f, -38)),
        Clip.Fade("paper-right", (0.8f, 1), (1.15f, 0)));

    public static SceneObject Make(SceneObject wrapped)
    {
        var present = Content.Figure("book-present", Screen.PixelsPerUnit);
        present.Active = false;
        present.Add(new ClipPlayer { Clips = [_comesOff], First = _comesOff.Name });
        present.Add("Confetti", new ParticleEmitter
        {
            Sprites = [Content.Art("confetti"), Content.Art("little-star")],
            InWorld = false,
            Loops = false,
            StartDelay = 0.35f,
            Burst = 40,
            Life = (0.6f, 0.85f),
            Speed = (2, 6),
            Size = (0.4f, 0.9f),
            Turn = (0, 360),
            Spin = (-300, 300),
            Force = (0, -5),
            StartColor = Bursts.Motley,
            SizeOverLife = Curve.Through((0, 1), (0.7f, 0.9f), (1, 0)),
        });
        present.Add(new Unwrapping { _wrapped = wrapped });
        return present;
    }

    protected override void OnEnable() => _wrapped.Active = false;
}
