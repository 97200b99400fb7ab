namespace Playhouse.Books;

public sealed partial class ImageLoader
{
    /// <summary>One picture. A worker decodes it, and the frame that wants it waits for that: books load behind a still picture.</summary>
    public sealed class Texture(string key, string path) : IResourceLoader
    {
        private const string CacheFolder = "ilcache";

        internal readonly string key = key;

        /// <summary>
        /// The path of its file. A web address is replaced by the path of a file in the cache, once the picture is fetched.
        /// </summary>
        internal string path = path;

        /// <summary>Where a copy of it may lie, to be taken instead.</summary>
        internal readonly string preparedPath = Path.Combine(Folders.Cache, CacheFolder, string.Concat(key.Select(FileLetter)));

        internal bool prepared;
        internal Stage.Texture? texture;

        private Download? _download;
        private Task<Stage.Texture>? _decoded;

        public bool IsBusy => _download != null || _decoded is { IsCompleted: false };

        private string FetchedPath => $"{preparedPath}web";

        private bool HasCopy => prepared && File.Exists(preparedPath);

        public void Load()
        {
            if (_download != null || IsReady())
                return;
            if (AssetRequest.IsWebAddress(path) && !HasCopy)
                _download = new Download(path, FetchedPath);
            else
                LoadTexture();
        }

        /// <summary>To be asked in each frame while it loads.</summary>
        public bool IsReady()
        {
            if (_download?.IsOver() == true)
                TakeFile(_download);
            return _decoded != null || texture != null;
        }

        /// <summary>Null, and a line in the log, when its file is missing or damaged.</summary>
        public Stage.Texture? GetTextureFromWebp()
        {
            if (_decoded is not { } decoded)
                return texture;
            _decoded = null;
            try
            {
                texture = decoded.GetAwaiter().GetResult();
            }
            catch (FileNotFoundException error)
            {
                Log.Error($"\t !File.Exists: {error.FileName}");
            }
            catch (Exception error)
            {
                // Whatever is in the file costs only those who want it.
                Log.Error($"GetTextureFromWebp error: {path}: {error.Message}");
            }
            return texture;
        }

        /// <summary>Frees the picture, which can be loaded again.</summary>
        public void Unload()
        {
            _download?.Abort();
            texture?.Dispose();
            _download = null;
            _decoded = null;
            texture = null;
        }

        /// <summary>From the next load on, a copy in the cache counts.</summary>
        public void Prepare() => prepared = true;

        object? IResourceLoader.Take() => GetTextureFromWebp();

        private static char FileLetter(char letter) => char.IsLetterOrDigit(letter) || letter is '.' or '-' or '_' ? letter : '_';

        private void TakeFile(Download download)
        {
            _download = null;
            if (download.Error is { } error)
            {
                _decoded = Task.FromException<Stage.Texture>(new IOException(error));
                return;
            }
            path = FetchedPath;
            LoadTexture();
        }

        private void LoadTexture()
        {
            var file = HasCopy ? preparedPath : path;
            _decoded = Task.Run(() => PictureFile.ReadTexture(key, File.ReadAllBytes(file)));
        }
    }
}
