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
            Seat(member);
        }
    }

    /// <summary>Each gets the place of the other, which may be in another group.</summary>
    public static void Exchange(AnimalReactions one, AnimalReactions other)
    {
        var (first, second) = (one._group, other._group);
        var (i, k) = (Array.IndexOf(first._members, one), Array.IndexOf(second._members, other));
        (first._members[i], second._members[k]) = (other, one);
        (one._group, other._group) = (second, first);
        (one._spot, other._spot) = (other._spot, one._spot);
        foreach (var animal in (ReadOnlySpan<AnimalReactions>)[one, other])
        {
            // The animal itself stays in the hand or the bubble.
            var position = animal._animal.Transform.Position;
            animal._group.Seat(animal);
            animal._animal.Transform.Position = position;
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

    private void Seat(AnimalReactions member) => member._seat.Position = Transform.Position + (Vector3)member._spot;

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
