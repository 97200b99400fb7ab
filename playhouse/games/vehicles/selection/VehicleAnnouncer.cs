using Playhouse.Shell;

namespace Playhouse.Games.Vehicles;

/// <summary>Invites the child to choose a vehicle once the game has said its name, and names the vehicles.</summary>
internal sealed class VehicleAnnouncer : Component
{
    internal Narrator _narrator = null!;
    internal bool _invites;

    /// <summary>The name of each vehicle, in the order of the row.</summary>
    internal SoundClip[] _names = [];

    private bool _hasMoved;

    protected override void OnStart()
    {
        if (_invites)
            StartCoroutine(Invite());
    }

    public void Announce(int vehicle) => _narrator.Say(_names[vehicle]);

    /// <summary>Names the vehicle on which the row has come to rest.</summary>
    public void AnnounceNext(int vehicle)
    {
        // The first one stood there already.
        if (_hasMoved)
            Announce(vehicle);
        _hasMoved = true;
    }

    private IEnumerator<Wait> Invite()
    {
        yield return Wait.Until(() => _narrator.IsSpeaking);
        _narrator.SayNext(SpeechType.IntroductionEnd);
    }
}
