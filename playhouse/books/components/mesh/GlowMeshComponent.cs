namespace Playhouse.Books;

/// <summary>Light that runs over a shape when an action says so. It is out until then.</summary>
public sealed class GlowMeshComponent : MeshComponent
{
    protected override void OnEnable()
    {
        base.OnEnable();
        Hide();
    }

    /// <summary>Puts the light out.</summary>
    public void Hide()
    {
        foreach (var material in Materials)
        {
            material.SetNumber("_Size", 100);
            material.SetNumber("_Center", 2);
            material.SetNumber("_Pow", 0.0001f);
        }
    }

    private protected override string GetShaderName(Table data) => data.Get("shader", "Glow") + PopupEnding;
}
