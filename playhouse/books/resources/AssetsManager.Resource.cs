namespace Playhouse.Books;

public sealed partial class AssetsManager
{
    /// <summary>A file of the book, with those who use it and with what it holds meanwhile.</summary>
    /// <param name="bundle">The archive in which it lies; null for a file of its own.</param>
    internal sealed class Resource(string key, Type type, string filename, Bundle? bundle)
    {
        internal readonly string key = key;
        internal readonly Type type = type;
        internal readonly string filename = filename;
        internal readonly Bundle? bundle = bundle;

        /// <summary>In the order in which they were registered.</summary>
        internal readonly List<BaseCallback> callbacks = [];

        /// <summary>A label by which loads and unloads can pass a resource over, such as <see cref="PageTag"/>.</summary>
        internal string? tag;

        internal int referenceCount;

        /// <summary>A texture, a sound, bytes or a table; null while nobody uses it, and for a damaged file.</summary>
        internal object? asset;

        /// <summary>What brings the asset, and keeps it until it is let go.</summary>
        internal IResourceLoader? loader;

        internal bool loading;

        /// <summary>Its file is missing or damaged. Each load tries it again.</summary>
        internal bool hasFailed;

        private bool _isFaultTold;

        internal bool Loaded => asset != null;

        /// <summary>Passes the asset, or null, to all callbacks. An error in one of them ends only that one.</summary>
        internal void Deliver()
        {
            foreach (var callback in callbacks.ToArray())
                try
                {
                    callback.Invoke(asset);
                }
                catch (Exception) when (_isFaultTold)
                {
                    // The same at each visit.
                }
                catch (Exception error)
                {
                    _isFaultTold = true;
                    Log.Error($"Somebody can't take \"{key}\": {error.Message}", error);
                }
        }

        /// <summary>Passes null to all callbacks before it lets go of the asset, so that nobody shows or plays it any more.</summary>
        internal void Clear()
        {
            asset = null;
            Deliver();
            Unload();
        }

        internal void Unload()
        {
            loader?.Unload();
            loader = null;
        }
    }
}
