using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>Invites the child to choose a car once the game has said its name, and names each car that comes to the middle.</summary>
internal sealed class CarAnnouncer : Component
{
    internal Narrator _narrator = null!;
    internal bool _invites;

    /// <summary>The key of each car's name, in the order of the row.</summary>
    internal string[] _names = [];

    private bool _hasMoved;

    protected override void OnStart()
    {
        if (_invites)
            StartRoutine(Invite());
    }

    /// <summary>The row has come to rest on a car.</summary>
    public void Announce(int car)
    {
        // The first one stood there already.
        if (_hasMoved)
            _narrator.Say(Content.Sound(_names[car]));
        _hasMoved = true;
    }

    private IEnumerator<Wait> Invite()
    {
        yield return Wait.Until(() => _narrator.IsSpeaking);
        _narrator.SayNext(SpeechType.IntroductionEnd);
    }
}
