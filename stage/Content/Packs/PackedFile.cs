using System.Text;

namespace Stage;

/// <summary>A file of a pack that the game reads by itself.</summary>
internal sealed record PackedFile(ReadOnlyMemory<byte> Bytes)
{
    /// <summary>The file as a text, without the mark that some editors put before it.</summary>
    public string ToText() => Encoding.UTF8.GetString(Bytes.Span).TrimStart('\uFEFF');
}
