using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Gives any material its row of colors.</summary>
public sealed class MaterialColorArraySetter : Component, IValueSetter<MaterialColor>
{
    internal string _colorArrayName = "_Colors";

    /// <summary>Name of the property that says how many of the colors count.</summary>
    internal string _colorArrayCountName = "_ColorsCount";

    public void SetValue(MaterialColor value)
    {
        value.Material.SetColors(_colorArrayName, value.Colors);
        value.Material.SetNumber(_colorArrayCountName, value.Colors.Length);
    }
}
