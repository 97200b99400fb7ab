/*
 * Shows one variant per parent and hides its siblings, so both eyes switch together. Remember
 * stores the active flags by list index and Restore writes them back, so the list must keep its
 * order and length.
 */
namespace Stage;

/// <summary>The variants of all places of one name, as both eyes have "lids.open" and "lids.closed".</summary>
internal sealed class VariantProperty(string place, List<SceneObject> variants) : DiscreteProperty
{
    private readonly bool[] _rest = new bool[variants.Count];

    protected override void Remember()
    {
        for (var i = 0; i < _rest.Length; i++)
            _rest[i] = variants[i].Active;
    }

    protected override void Set(object value)
    {
        var wanted = (string)value;
        foreach (var variant in variants)
            if (IsNamed(variant, wanted))
                foreach (var other in variants)
                    if (other.Parent == variant.Parent)
                        other.Active = other == variant;
    }

    protected override void Restore()
    {
        for (var i = 0; i < _rest.Length; i++)
            variants[i].Active = _rest[i];
    }

    /// <summary>
    /// With place "lids", "open" needs 4 + 1 + 4 = 9 letters, so "lids.half-open" fails despite its
    /// ending.
    /// </summary>
    private bool IsNamed(SceneObject variant, string wanted) =>
        variant.Name.Length == place.Length + 1 + wanted.Length && variant.Name.EndsWith(wanted, StringComparison.Ordinal);
}
