namespace Playhouse.Games.Dressing;

/// <summary>A cloth as a hero wears it.</summary>
public abstract class HeroCloth
{
    internal ClothName name;

    /// <summary>All that shows it on the hero.</summary>
    internal SceneObject[] components = [];

    public abstract ClothType type { get; }

    public void ToggleComponents(bool newState)
    {
        foreach (var component in components)
            component.Active = newState;
    }
}
