namespace Playhouse.Games.Boats;

/// <summary>Lets a place and the penguin in it move in time with the music, and turns up the place's voice of the tune.</summary>
public sealed class PenguinPerformance : Component
{
    internal PenguinDrop _place = null!;

    /// <summary>Animates the place, by its states <see cref="Waits"/> and <see cref="Plays"/>.</summary>
    internal Animator _moves = null!;

    /// <summary>What the penguin does here: a state of <see cref="PenguinAnimations"/>.</summary>
    internal NameId _activity;
    internal SoundSource _tune = null!;

    /// <summary>Heard when a penguin lands.</summary>
    internal SoundClip? _welcome;

    internal const string Waits = "Waits";
    internal const string Plays = "Plays";

    private const float Volume = 0.7f;
    private const float FadeSeconds = 0.3f;
    private const float BlendSeconds = 0.12f;

    protected override void OnWake()
    {
        _place._onDropIn.Add(Begin);
        _place._onDropOut.Add(End);
    }

    private void Begin()
    {
        _welcome?.PlayOnce();
        var phase = (float)(_tune.Position / PenguinAnimations.RoundSeconds % 1);
        _moves.PlayFrom(Plays, phase, blend: BlendSeconds);
        _place.Penguin!._animator.PlayFrom(_activity, phase, blend: BlendSeconds);
        _tune.VolumeTo(Volume, FadeSeconds);
    }

    private void End()
    {
        _moves.Play(Waits);
        _tune.VolumeTo(0, FadeSeconds);
    }
}
