namespace Playhouse.Games.Boats;

/// <summary>Lives on an island: greets whoever comes, plays with a finger, and is glad of whatever is new.</summary>
public sealed class Islander : Component
{
    internal Island _island = null!;
    internal Animator _animator = null!;
    internal SoundSource _voice = null!;
    internal SoundClip? _hello;
    internal SoundClip? _laugh;

    /// <summary>Seconds from when the veil goes until it greets.</summary>
    private const float GreetingDelay = 0.5f;

    /// <summary>Far away on the horizon it is heard softly.</summary>
    private const float FarVolume = 0.4f;

    // No two calls sound quite alike.
    private const float LowestPitch = 0.94f;
    private const float HighestPitch = 1.1f;

    private readonly URandom _plays = new(0, IslandFriendAnimations.Plays.Length - 1);

    private bool IsVisited => Island.opened == _island;

    protected override void OnWake() => _island.onOpenComplete.Add(() => Delay(Greet, GreetingDelay));

    public void Greet() => Do(IslandFriendAnimations.Greets, _hello);

    /// <summary>Another way each time.</summary>
    public void Play() => Do(IslandFriendAnimations.Plays[_plays.Next()], _laugh);

    public void Cheer()
    {
        if (IsVisited)
            Do(IslandFriendAnimations.IsGlad, _laugh);
    }

    private void Do(string move, SoundClip? call)
    {
        _animator.PlayFrom(move, 0, layer: 0, blend: 0.06f);
        _voice.Pitch = Chance.Range(LowestPitch, HighestPitch);
        _voice.PlayOnce(call, IsVisited ? 1 : FarVolume);
    }
}
