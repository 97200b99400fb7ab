namespace Playhouse.Games.MagicSchool;

/// <summary>The red light of a term that was wrong, shown from the judgment on until the next round.</summary>
public sealed class CrystalsRedLights : Component
{
    internal SpriteRenderer _crystalSprite = null!;
    internal SpriteRenderer _numberSprite = null!;

    /// <summary>The term of the formula, 1 to 3.</summary>
    internal int _lightIndex;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ResetTheGameSignal>(), ResetLights);
        ListenUntilDisabled(Signals.Get<SetRedLightsSignal>(), SetLights);
    }

    public void SetLights(int term, bool wrong)
    {
        if (term == _lightIndex && wrong)
            FadeTo(1);
    }

    public void ResetLights() => FadeTo(0);

    private void FadeTo(float alpha)
    {
        _crystalSprite.FadeTo(alpha, 0.1f).Ease(Ease.Linear);
        _numberSprite.FadeTo(alpha, 0.1f).Ease(Ease.Linear);
    }
}
