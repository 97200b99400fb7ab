/*
 * Setup copies an item's name, icon and size into the panel and keeps the item and its list. The
 * texts are made only then, so a later change of item or language needs another Setup.
 */
namespace Playhouse.Shell;

/// <summary>Shows one game of a list.</summary>
public sealed class GamePanelController : Component
{
    internal Image iconImage = null!;
    internal Label nameLabel = null!;
    internal Label sizeLable = null!;

    private Item? _item;
    private ShopScrollList? _scrollList;

    public void Setup(Item item, ShopScrollList list)
    {
        (_item, _scrollList) = (item, list);
        nameLabel.Text = item.itemName;
        iconImage.Sprite = item.icon;
        sizeLable.Text = $"{item.itemSize} {Languages.Text("downloads-unit")}";
    }

    public void ClickOnDeleteButton() { }
}
