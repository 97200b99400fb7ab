namespace Playhouse.Games.Dressing;

/// <summary>What is heard of a hero, one sound at a time. None of them has words.</summary>
internal sealed class FriendVoice : Component
{
    private const float BreaksOff = 0.08f;

    /// <summary>Named after the hero and what it says, as in "cat-giggle".</summary>
    internal SoundSet _sounds = null!;
    internal string _hero = "";

    public void Say(string what)
    {
        _sounds.FadeOut(BreaksOff);
        _sounds.Play($"{_hero}-{what}");
    }
}
