namespace Playhouse.Shell;

/// <summary>Lets things grow or shrink as their platform comes to the middle.</summary>
public sealed class SizeModifier : OnScrollPropertyModifier
{
    internal OnScrollVectorProperty[] _vectorProperties = [];

    public override void ChangeProperty(float percentage)
    {
        foreach (var property in _vectorProperties)
            property._objectTransform.Scale = property.At(percentage);
    }
}
