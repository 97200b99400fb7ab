/*
 * Writes a table as a JSON object whenever the serializer meets one, through the attribute on
 * Table. Each value goes back to the serializer with the same options, so nested tables arrive
 * here again.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Playhouse.Core;

/// <summary>Lets <see cref="JsonSerializer"/> write tables as objects, with their members in the table's order.</summary>
internal sealed class TableConverter : JsonConverter<Table>
{
    public override void Write(Utf8JsonWriter writer, Table table, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        foreach (var (key, value) in table)
        {
            // The invariant culture keeps a key such as 1.5 from becoming "1,5" on some machines.
            writer.WritePropertyName(Convert.ToString(key, CultureInfo.InvariantCulture)!);
            JsonSerializer.Serialize(writer, value, options);
        }
        writer.WriteEndObject();
    }

    public override Table Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        throw new NotSupportedException("Tables are only written this way. What comes from outside is read into records");
}
