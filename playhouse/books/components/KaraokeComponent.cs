namespace Playhouse.Books;

/// <summary>Lights the words of its node's text as the node's sound speaks them.</summary>
public sealed partial class KaraokeComponent : BaseComponent
{
    /// <summary>What lights up.</summary>
    public enum HighlightType
    {
        /// <summary>The word that is spoken.</summary>
        Word,

        /// <summary>All words up to that one.</summary>
        Fill,
    }

    private static readonly NameId _highlightColor = "_HighlightColor";
    private static readonly NameId _from = "_From";
    private static readonly NameId _to = "_To";

    internal HighlightType highlightType;
    internal Color32 highlightColor;

    /// <summary>The words, in their order.</summary>
    internal Item[] items = [];

    internal bool isPlaying;

    /// <summary>The word that is spoken.</summary>
    internal Item? currentItem;

    /// <summary>The number of its text on the pages of a book on a table; -1 until it is needed.</summary>
    internal int karaokeIndex = -1;

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        highlightColor = data.GetColor32("highlight_color", Color.White, 1);
        var timings = data.GetTable("timings") is { } languages
            ? languages.GetTables(languages.ContainsKey(node!.player.locale) ? node.player.locale : "default")
            : data.GetTables("timings");
        items = [.. timings.Select(static (word, index) => new Item(index, word.GetFloat("from", 0), word.GetFloat("to", 0)))];
        data.Remove("timings");
    }

    public override void Reset()
    {
        base.Reset();
        isPlaying = false;
        currentItem = null;
        UpdateMaterial(0, 0);
    }

    protected override void OnDisable() => isPlaying = false;

    protected override void OnFrame()
    {
        if (node?.audioComponent is not { } voice || node.scene.IsPaused)
            return;
        if (voice.IsPlaying != isPlaying)
        {
            isPlaying = voice.IsPlaying;
            currentItem = null;
            if (isPlaying || highlightType == HighlightType.Word)
                UpdateMaterial(0, 0);
        }
        if (isPlaying && !voice.IsPaused)
            Follow(voice.GetTime());
        else if (currentItem != null)
            Darken();
    }

    /// <summary>Lights the words from one number to before another.</summary>
    public void UpdateMaterial(int from, int to)
    {
        if (node?.scene is { type: Scene.Type.ReadPage, PageMaterials: [_, ..] pages })
            UpdatePages(pages, from, to);
        else
            Light(node?.meshComponent?.MaterialsClone ?? [], from, to);
    }

    /// <summary>All texts of the pages share their materials.</summary>
    private void UpdatePages(Material[] pages, int from, int to)
    {
        if (karaokeIndex < 0)
            karaokeIndex = node!.scene.NumberOf(this);
        var isOtherLit = pages[0].GetNumber(_from) < pages[0].GetNumber(_to) && pages[0].GetNumber(Scene._index) != karaokeIndex;
        if (from >= to && isOtherLit)
            return;
        foreach (var page in pages)
            page.SetNumber(Scene._index, karaokeIndex);
        Light(pages, from, to);
    }

    private void Light(Material[] materials, int from, int to)
    {
        foreach (var material in materials)
        {
            material.SetColor(_highlightColor, highlightColor);
            material.SetNumber(_from, from);
            material.SetNumber(_to, to);
        }
    }

    /// <summary>While the reader doesn't want to hear the voice.</summary>
    private void Darken()
    {
        currentItem = null;
        UpdateMaterial(0, 0);
    }

    private void Follow(float seconds)
    {
        if (currentItem?.Holds(seconds) == true)
            return;
        var wasLit = currentItem != null;
        currentItem = ItemAt(seconds);
        if (currentItem is { } word)
            UpdateMaterial(highlightType == HighlightType.Word ? word.index : 0, word.index + 1);
        else if (wasLit && highlightType == HighlightType.Word)
            UpdateMaterial(0, 0);
    }

    private Item? ItemAt(float seconds)
    {
        foreach (var item in items)
            if (item.Holds(seconds))
                return item;
        return null;
    }
}
