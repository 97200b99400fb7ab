namespace Playhouse.Games.Shapes;

/// <summary>A record that is kept as one line of text. It reads its values in the order in which it writes them.</summary>
public abstract class DataBlock
{
    /// <summary>Stands between values.</summary>
    public const char Separator = '\t';

    /// <summary>Stands between the items of a value that is a list.</summary>
    public const char ArraySeparator = ',';

    public const string DateTimeFormat = "yyyy.MM.dd_HH:mm";

    public virtual void Save(TextWriter writer) => WriteData(writer, Separator);

    public virtual void Load(TextReader reader) => ReadData(reader, Separator);

    public virtual void Save(TextWriter writer, char separator) => WriteData(writer, separator);

    public virtual void Load(TextReader reader, char separator) => ReadData(reader, separator);

    /// <summary>A record that derives from another lets that one write first.</summary>
    public virtual void WriteData(BlockWriter writer) { }

    /// <inheritdoc cref="WriteData(BlockWriter)"/>
    public virtual void ReadData(BlockReader reader) { }

    /// <summary>All that <see cref="Save(TextWriter)"/> writes.</summary>
    public virtual string GetData()
    {
        using var text = new StringWriter { NewLine = "\n" };
        Save(text);
        return text.ToString();
    }

    public virtual void SetData(string data)
    {
        using var text = new StringReader(data.TrimStart('\uFEFF'));
        Load(text);
    }

    protected void WriteData(TextWriter writer, char separator)
    {
        using var line = new BlockWriter(writer, separator);
        WriteData(line);
        line.WriteBlock();
    }

    /// <summary>Reads the next line. At the end of the text the record stays as it is.</summary>
    protected void ReadData(TextReader reader, char separator)
    {
        using var line = new BlockReader(reader, separator);
        if (line.ReadBlock())
            ReadData(line);
    }
}
