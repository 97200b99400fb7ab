namespace Playhouse.Gameplay;

/// <summary>Fades a blurred, doubled look in and out: its object shows a camera's picture with the <see cref="Glass"/> shader.</summary>
public sealed class Mirror : Component
{
    /// <summary>
    /// The picture as in a misted mirror: blurred as far as "_Blur", with a faint second one "_Mirror" to the right. Both are
    /// shares of its width. It needs a texture of its own, such as a camera's.
    /// </summary>
    public static readonly Shader Glass = new("Mirror", """
        vec4 shade()
        {
            const int count = 12;
            vec2 reach = _Blur * vec2(1.0, length(dFdy(uv)) / length(dFdx(uv)));
            vec2 shift = vec2(_Mirror, 0.0);
            vec4 sum = vec4(0.0);
            for (int i = 0; i < count; i++)
            {
                // Like the seeds of a sunflower, these points fill a disc evenly.
                float angle = float(i) * radians(137.5);
                vec2 away = reach * sqrt((float(i) + 0.5) / float(count)) * vec2(cos(angle), sin(angle));
                sum += mix(picture(uv + away), picture(uv - shift - away), 0.3);
            }
            return sum / float(count) * tint;
        }
        """,
        ShaderProperty.MainTexture,
        new("_Blur", 0f),
        new("_Mirror", 0f));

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
