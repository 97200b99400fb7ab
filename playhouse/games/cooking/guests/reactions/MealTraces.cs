namespace Playhouse.Games.Cooking;

/// <summary>What a meal leaves on a guest, or drives out of it. All of it is hidden until then.</summary>
internal sealed class MealTraces : Component
{
    internal TemporaryEffect _cream = null!;
    internal TemporaryEffect _moustache = null!;
    internal TemporaryEffect _icicles = null!;
    internal Straw _straw = null!;
    internal TummyBands _bands = null!;
    internal ParticleEmitter[] _steam = [];
    internal ParticleEmitter[] _tears = [];

    /// <summary>Seconds until a guest looks up from its bowl.</summary>
    private const float SlurpTime = 0.95f;

    /// <param name="movement">The state that its animator begins.</param>
    public void OnMovementBegan(string movement)
    {
        _straw.PutAway();
        switch (movement)
        {
            case GuestActions.Drink:
                _straw.Show();
                _bands.Fill();
                break;
            case GuestActions.Slurp:
                Delay(_moustache.Show, SlurpTime);
                break;
            case GuestActions.CreamFace:
                _cream.Show();
                break;
            case GuestActions.Freeze:
                _icicles.Show();
                break;
            case GuestActions.Steam:
                Array.ForEach(_steam, static ear => ear.Restart());
                break;
            case GuestActions.Tears:
                Array.ForEach(_tears, static eye => eye.Restart());
                break;
        }
    }
}
