using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Leads from the picked potion over the ready button to one of two endings.</summary>
public sealed class CrystalsGameManager : Component
{
    internal readonly SceneEvent MagicEffect = new();
    internal readonly SceneEvent WrongPotion = new();

    /// <summary>The screen on which a potion is picked.</summary>
    internal ScreenInternalID _roundPotionsScreen;

    /// <summary>The ready button, whose parent is shown from the pick on until the judgment.</summary>
    internal SceneObject _readytButton = null!;

    /// <summary>The ending with a potion. Like <see cref="_wrongPotion"/> it plays when it is switched on.</summary>
    internal SceneObject _magicFVX = null!;
    internal SceneObject _wrongPotion = null!;

    private const float PressSeconds = 0.2f;

    private Sequence? _tweenSequence;
    private bool _canPressButton;

    private SceneObject ReadyPanel => _readytButton.Transform.Parent!.SceneObject;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<IfFormulaCorrectSignal>(), GameEnd);
        ListenUntilDisabled(Signals.Get<TargetPotionColorSignal>(), EnableReadyButton);
        ListenUntilDisabled(Signals.Get<CanDragSignal>(), SetCanPressButton);
        ListenUntilDisabled(Signals.Get<ResetTheGameSignal>(), HideMagicEffect);
    }

    protected override void OnStart() => _roundPotionsScreen.Show();

    public void EnableReadyButton(PotionColor potionColor)
    {
        _readytButton.Transform.Scale = Vector3.One;
        ReadyPanel.Active = true;
    }

    /// <summary>The ready button is pressed, by the child or by the hint.</summary>
    public void CheckButtonPress()
    {
        if (!_canPressButton)
            return;
        Signals.Get<CanDragSignal>().Dispatch(false);
        _tweenSequence?.Kill();
        _tweenSequence = new Sequence().Append(ScaleDown()).Append(ScaleUp()).OnDone(CheckFormula);
    }

    /// <summary>For a button that answers press and release, in place of <see cref="CheckButtonPress"/>.</summary>
    public void ScaleCheckButtonDown()
    {
        if (!_canPressButton)
            return;
        _tweenSequence?.Finish();
        _tweenSequence = new Sequence().Append(ScaleDown());
    }

    /// <inheritdoc cref="ScaleCheckButtonDown"/>
    public void ScaleCheckButtonUp()
    {
        if (!_canPressButton)
            return;
        _tweenSequence?.Finish();
        _tweenSequence = new Sequence().Append(ScaleUp()).OnDone(CheckFormula);
    }

    /// <summary>Has the plate judged, once for each formula.</summary>
    public void CheckFormula()
    {
        if (!ReadyPanel.Active)
            return;
        ReadyPanel.Active = false;
        Signals.Get<CheckFormulaSignal>().Dispatch();
        Signals.Get<HideTutorialSignal>().Dispatch();
    }

    public void GameEnd(bool correct)
    {
        Signals.Get<HideTutorialButtonSignal>().Dispatch();
        (correct ? MagicEffect : WrongPotion).Raise();
        (correct ? _magicFVX : _wrongPotion).Active = true;
        Signals.Get<CanDragSignal>().Dispatch(false);
    }

    private void SetCanPressButton(bool canPress) => _canPressButton = canPress;

    // Or it would not play for the next potion.
    private void HideMagicEffect() => _magicFVX.Active = false;

    private Tween ScaleDown() => _readytButton.Transform.ScaleTo(Transform.Scale * 0.5f, PressSeconds).Ease(Ease.Linear);

    private Tween ScaleUp() => _readytButton.Transform.ScaleTo(1, PressSeconds).Ease(Ease.Linear);
}
