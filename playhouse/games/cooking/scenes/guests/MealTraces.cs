namespace Playhouse.Games.Cooking;

/// <summary>What a meal leaves on a guest, or drives out of it. All of it is hidden until then.</summary>
internal sealed class MealTraces : Component
{
    internal WearsOff _cream = null!;
    internal WearsOff _moustache = null!;
    internal WearsOff _icicles = null!;
    internal Straw _straw = null!;
    internal TummyBands _bands = null!;
    internal ParticleEmitter[] _steam = [];
    internal ParticleEmitter[] _tears = [];

    /// <summary>Seconds until a guest looks up from its bowl.</summary>
    private const float SlurpTime = 0.95f;

    /// <param name="movement">The state that its animator begins.</param>
    public void Accompany(string movement)
    {
        _straw.PutAway();
        switch (movement)
        {
            case GuestMove.Drink:
                _straw.Show();
                _bands.Fill();
                break;
            case GuestMove.Slurp:
                Delay(_moustache.Show, SlurpTime);
                break;
            case GuestMove.CreamFace:
                _cream.Show();
                break;
            case GuestMove.Freeze:
                _icicles.Show();
                break;
            case GuestMove.Steam:
                Array.ForEach(_steam, static ear => ear.Restart());
                break;
            case GuestMove.Tears:
                Array.ForEach(_tears, static eye => eye.Restart());
                break;
        }
    }
}
