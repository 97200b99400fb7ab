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

    private const float Volume = 0.7f;
    private const float FadeSeconds = 0.3f;

    private static readonly NameId _isTaken = "IsTaken";

    protected override void OnWake()
    {
        _place._onDropIn.Add(Begin);
        _place._onDropOut.Add(End);
    }

    private void Begin()
    {
        _moves.Set(_isTaken, true);
        _place.Penguin!._animator.Play(_activity);
        _tune.VolumeTo(Volume, FadeSeconds);
    }

    private void End()
    {
        _moves.Set(_isTaken, false);
        _tune.VolumeTo(0, FadeSeconds);
    }
}
