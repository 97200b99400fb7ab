namespace Playhouse.Shell;

/// <summary>One screen of a set.</summary>
/// <param name="ScreenTemplate">Makes an object that is switched off and carries the <see cref="BaseScreen"/>.</param>
public sealed record ScreenData(ScreenInternalID InternalID, Template ScreenTemplate, string SortingLayer = "Popup")
{
    public ScreenData(ScreenInternalID id, Func<SceneObject> make) : this(id, new Template(id.Name, make)) { }

    public int ID => InternalID.ID;
}
