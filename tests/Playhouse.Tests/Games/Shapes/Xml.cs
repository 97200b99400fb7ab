/*
 * Turns text into a stream for reading entities, and an entity into a string that a test can
 * compare.
 */
using System.Text;
using System.Xml.Linq;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

internal static class Xml
{
    public static Stream Of(string text) => new MemoryStream(Encoding.UTF8.GetBytes(text));

    /// <summary>As one line, without the declaration.</summary>
    public static string From(IEntity entity)
    {
        using var stream = new MemoryStream();
        if (!XmlSerializer.Serialize(stream, entity))
            return "";
        // Writing leaves the position at the end, and Load reads from where the stream stands.
        stream.Position = 0;
        return XDocument.Load(stream).ToString(SaveOptions.DisableFormatting);
    }
}
