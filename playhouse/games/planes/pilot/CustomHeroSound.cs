using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>The pilot's voice, which comes from where he is.</summary>
public sealed class CustomHeroSound : Component
{
    /// <summary>The sounds of each reaction, of which a random one is played. A reaction that isn't listed is silent.</summary>
    internal IReadOnlyDictionary<HeroReaction, SoundClip[]> _clips = new Dictionary<HeroReaction, SoundClip[]>();

    /// <summary>What he does at every touch is softer, and heard again only after these seconds.</summary>
    internal IReadOnlyDictionary<HeroReaction, float> _rests = new Dictionary<HeroReaction, float>();

    private const float MaxDistance = 40;
    private const float SoftVolume = 0.5f;

    private static readonly NameId _followingEnter = "Follow_Enter";

    /// <summary>When each of these may be heard again.</summary>
    private readonly Dictionary<HeroReaction, float> _readyAt = [];

    public void PlayRandomAnimation(HeroReaction reaction)
    {
        // That state is passed through quickly: what comes late stays unsaid.
        if (reaction == HeroReaction.ColoringFollowing && HeroPlanes.instance?.heroAnimator.IsIn(_followingEnter) != true)
            return;
        var isFrequent = _rests.TryGetValue(reaction, out var rest);
        if (isFrequent)
        {
            if (Clock.Time < _readyAt.GetValueOrDefault(reaction))
                return;
            _readyAt[reaction] = Clock.Time + rest;
        }
        if (_clips.GetValueOrDefault(reaction) is { Length: > 0 } clips)
            SoundsPlayer.instance?.PlaySoundOneShot(Chance.Pick(clips), Transform.Position, isFrequent ? SoftVolume : 1, MaxDistance);
    }
}
