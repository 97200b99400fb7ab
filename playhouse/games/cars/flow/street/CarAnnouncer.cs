using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>Invites the child to choose a car once the game has said its name, and tells what each car is called that comes to the middle.</summary>
internal sealed class CarAnnouncer : Component
{
    internal Narrator _narrator = null!;
    internal bool _invites;

    /// <summary>What is said for each car, in their order.</summary>
    internal string[] _names = [];

    private bool _hasMoved;

    protected override void OnStart()
    {
        if (_invites)
            StartRoutine(Invite());
    }

    /// <summary>The row comes to rest on another one.</summary>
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
