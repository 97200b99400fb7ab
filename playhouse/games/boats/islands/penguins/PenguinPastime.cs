namespace Playhouse.Games.Boats;

/// <summary>What a penguin does in its place, and what is heard of it: each place has a voice of the same tune.</summary>
public sealed class PenguinPastime : Component
{
    internal PenguinDrop _place = null!;

    /// <summary>The place's own.</summary>
    internal Animator _moves = null!;

    /// <summary>A state of every penguin.</summary>
    internal NameId _activity;
    internal SoundSource _tune = null!;

    /// <summary>Heard when a penguin lands.</summary>
    internal SoundClip? _welcome;

    // States of the place.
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
        var share = (float)(_tune.Position / PenguinMoves.Bars % 1);
        _moves.PlayFrom(Plays, share, blend: BlendSeconds);
        _place.Penguin!._animator.PlayFrom(_activity, share, blend: BlendSeconds);
        _tune.VolumeTo(Volume, FadeSeconds);
    }

    private void End()
    {
        _moves.Play(Waits);
        _tune.VolumeTo(0, FadeSeconds);
    }
}
