namespace Playhouse.Games.AnimalMixing;

/// <summary>The parts of one creature, or the animals of one home: they rejoice together when the last of them has landed.</summary>
internal sealed class AnimalGroup : Component
{
    internal AnimalReactions[] _members = [];
    internal SoundClip _jingle = null!;

    /// <summary>Seconds between the last landing and the common joy, for the greeting of the one that has landed.</summary>
    private const float GreetingTime = 0.55f;

    private int _landed;

    /// <summary>Makes the members its own, and brings their places to where it stands.</summary>
    public void Gather()
    {
        foreach (var member in _members)
        {
            member._group = this;
            member._seat.Position = Transform.Position;
        }
    }

    public void BeginAnew()
    {
        _landed = 0;
        CancelDelays();
    }

    public void CountLanding()
    {
        if (++_landed == _members.Length)
            Delay(Celebrate, GreetingTime);
    }

    public void RejoiceAfter(float seconds) => Delay(Rejoice, seconds);

    private void Rejoice()
    {
        foreach (var member in _members)
            member.Rejoice();
    }

    private void Celebrate()
    {
        _jingle.PlayOnce();
        Rejoice();
    }
}
