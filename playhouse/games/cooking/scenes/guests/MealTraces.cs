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

    private string _last = "";

    /// <param name="movement">The state that its animator begins.</param>
    public void Accompany(string movement)
    {
        switch (_last)
        {
            case "Drink":
                _straw.PutAway();
                break;
            case "Slurp":
                _moustache.Show();
                break;
        }
        _last = movement;
        switch (movement)
        {
            case "Drink":
                _straw.Show();
                _bands.Fill();
                break;
            case "CreamFace":
                _cream.Show();
                break;
            case "Freeze":
                _icicles.Show();
                break;
            case "Steam":
                Array.ForEach(_steam, static ear => ear.Restart());
                break;
            case "Tears":
                Array.ForEach(_tears, static eye => eye.Restart());
                break;
        }
    }
}
