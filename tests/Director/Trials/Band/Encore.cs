using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Band;

/// <summary>Lets the hand ask for the next instrument that nobody has touched yet.</summary>
internal sealed class Encore : Hints<Musician>
{
    internal HintHand _hand = null!;
    internal Musician[] _band = [];

    protected override bool KnowsStep => Array.Exists(_band, static musician => musician.WasTouched);

    protected override Musician? NextTarget() => Array.Find(_band, static musician => !musician.WasTouched);

    protected override void Show(Musician musician) => _hand.Tap(musician.Get<Figure>()!.Part("spot"));

    protected override void Hide() => _hand.Hide();
}
