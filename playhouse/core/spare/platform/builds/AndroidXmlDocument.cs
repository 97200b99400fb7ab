using System.Text;
using System.Xml;

namespace Playhouse.Core;

/// <summary>An XML file of an Android project. One that declares a document type is refused, as it could fetch others.</summary>
public class AndroidXmlDocument : XmlDocument
{
    protected const string AndroidXmlNamespace = "http://schemas.android.com/apk/res/android";

    private readonly string _mPath;

    public AndroidXmlDocument(string path)
    {
        _mPath = path;
        XmlResolver = null;
        using var reader = XmlReader.Create(path, new XmlReaderSettings
        {
            DtdProcessing = DtdProcessing.Prohibit,
            XmlResolver = null,
            IgnoreWhitespace = true,
        });
        Load(reader);
    }

    /// <summary>Into the file that it came from.</summary>
    public void Save() => SaveAs(_mPath);

    public void SaveAs(string path)
    {
        var settings = new XmlWriterSettings { Indent = true, NewLineChars = "\n", Encoding = new UTF8Encoding(false) };
        using var writer = XmlWriter.Create(path, settings);
        Save(writer);
    }
}
