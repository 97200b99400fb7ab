/*
 * Sweeps a mask value through its image's material, and so covers or uncovers the picture. OnStart
 * has to make the material before Show or Hide is called; each of these then replaces the running
 * sequence with one that moves the shared mask value to its own end. MSScenesManager calls Show,
 * waits for EffectDuration and one frame more, and calls Hide once the new room stands.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The school's curtain, which sweeps over the picture while a room is changed for another.</summary>
public sealed class LoadingScreen : SoleComponent<LoadingScreen>
{
    private static readonly NameId _maskValue = "_MaskValue";
    private static readonly NameId _maskSpreadName = "_MaskSpread";
    private static readonly NameId _maskTex = "_MaskTex";
    private static readonly NameId _transitionColorName = "_TransitionColor";

    internal SceneObject _content = null!;
    internal Image _transitionImage = null!;
    internal Color _transitionColor = Color.Black;
    internal Material _transitionMaterial = null!;
    internal Texture _maskTexture = null!;

    /// <summary>The mask's value when the curtain is open, and when it is closed.</summary>
    internal Vector2 _maskMinMaxValue = (0, 1);
    internal float _maskSpread;
    internal float _effectDuration = 1;
    internal readonly SceneEvent _closes = new();
    internal readonly SceneEvent _opens = new();

    private Material _material = null!;
    private Sequence? _effectAnimationSequence;
    private float _maskCurrentValue;

    public float EffectDuration => _effectDuration;

    /// <summary>It hides the room, or at least a part of it.</summary>
    internal bool IsSeen => _content.Active;

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        // A copy of its own, so that the values set here and in each sweep don't change the
        // material it was made from.
        _transitionImage.Material = _material = new Material(_transitionMaterial);
        _content.Active = false;
        _material.SetNumber(_maskValue, _maskMinMaxValue.X);
        _material.SetNumber(_maskSpreadName, _maskSpread);
        _material.SetTexture(_maskTex, _maskTexture);
        _material.SetColor(_transitionColorName, _transitionColor);
    }

    protected override void OnDestroy() => _effectAnimationSequence?.Kill();

    /// <summary>Closes the curtain. From its first frame on, it takes all touches.</summary>
    public void Show(Action? onComplete = null)
    {
        _closes.Raise();
        // Two sequences would both write the mask value, so the running one has to go first.
        _effectAnimationSequence?.Kill();
        _effectAnimationSequence = new Sequence().Call(() => ToggleContent(true)).Append(SweepTo(_maskMinMaxValue.Y)).Ease(Ease.InSine)
            .OnDone(() => onComplete?.Invoke());
    }

    /// <summary>Opens the curtain.</summary>
    public void Hide(Action? onComplete = null)
    {
        _opens.Raise();
        _effectAnimationSequence?.Kill();
        _effectAnimationSequence = new Sequence().Append(SweepTo(_maskMinMaxValue.X)).Ease(Ease.InOutSine).OnDone(() =>
        {
            // Only after the whole sweep: until then IsSeen stays true, and the back button counts
            // the room as still loading.
            ToggleContent(false);
            onComplete?.Invoke();
        });
    }

    public void ToggleContent(bool state) => _content.Active = state;

    /// <summary>
    /// Starts from the value last written, so a curtain turned round halfway goes on from there
    /// without a jump; the shorter way still takes the full duration.
    /// </summary>
    private Tween SweepTo(float value) => Tweens.To(this, static curtain => curtain._maskCurrentValue, static (curtain, mask) =>
    {
        curtain._maskCurrentValue = mask;
        curtain._material.SetNumber(_maskValue, mask);
    }, value, _effectDuration);
}
