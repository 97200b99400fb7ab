namespace Playhouse.Gameplay;

/// <summary>Fades a blurred, doubled look in and out: its object shows a camera's picture with the "Mirror" material.</summary>
public sealed class Mirror : Component
{
    private const float ComingTime = 0.1f;
    private const float GoingTime = 0.2f;
    private const float FullBlur = 0.004f;
    private const float FullShift = 0.01f;

    private static readonly NameId _blur = "_Blur";
    private static readonly NameId _shift = "_Mirror";

    internal Material material = null!;

    /// <summary>How far the last <see cref="Show"/> came.</summary>
    private float _value;

    protected override void OnDestroy() => TweenUI.Stop(this);

    public void Show()
    {
        TweenUI.Stop(this);
        if (!SceneObject.Active)
        {
            SetStrength(0);
            SceneObject.Active = true;
        }
        TweenUI.Value(ComingTime).OnUpdate(strength => SetStrength(_value = strength)).Start(this);
    }

    /// <summary>Switches its object off when nothing is left of the look.</summary>
    public void Hide()
    {
        TweenUI.Stop(this);
        if (SceneObject.Active)
            TweenUI.Value(GoingTime).From(_value).To(0).OnUpdate(SetStrength).OnComplete(() => SceneObject.Active = false).Start(this);
    }

    private void SetStrength(float strength)
    {
        material.SetNumber(_blur, strength * FullBlur);
        material.SetNumber(_shift, strength * FullShift);
    }
}
