namespace Playhouse.Shell;

/// <summary>A list of games that offers nothing yet.</summary>
public sealed class ShopScrollList : Component
{
    internal List<Item> itemList = [];
    internal Transform? contentPanel;
    internal SimpleObjectPool? panelObjectPool;

    public void RefreshDisplay() { }

    public void AddPanels() { }
}
