/*
 * Keeps a single save under one file name, with storage left to the string saver and conversion to
 * the serializer. Loading turns the failures it expects into a default result and records the kind
 * in LastProblem, which callers should check before the next load resets it. Saving lets
 * exceptions through to the caller.
 */
using Movra.Platform;
using Movra.Saves.ObjectGraph;

namespace Movra.Saves;

public sealed class SingleSlotSavesManager(string fileName, IStringSaver stringSaver, ISerializer serializer)
    : ISingleSlotSavesManager, IAutoSaver
{
    readonly string _fileName = fileName;
    readonly IStringSaver _stringSaver = stringSaver;
    readonly ISerializer _serializer = serializer;

    public SaveProblem LastProblem { get; private set; }

    public bool SaveExists() => _stringSaver.Exists(_fileName);

    public bool DeleteSave() => _stringSaver.Delete(_fileName);

    public T? LoadSave<T>()
    {
        LastProblem = SaveProblem.None;
        try
        {
            var text = LoadStringFromSave();
            // Empty text is damage only if the file exists; otherwise it goes on to the serializer
            // and LastProblem stays None.
            if (text.Length == 0 && SaveExists())
                throw new FormatException("The file is empty.");
            return _serializer.Deserialize<T>(text);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The file isn't set aside here, because a failed read says nothing about its content.
            LastProblem = SaveProblem.NotReadable;
            DevConsole.LogError($"The save \"{_fileName}\" can't be read: {error.Message}");
        }
        catch (Exception error) when (error is FormatException or ObjectGraphException)
        {
            LastProblem = error is ObjectGraphException { IsOtherVersion: true } ? SaveProblem.OtherVersion : SaveProblem.Damaged;
            DevConsole.LogError($"The save \"{_fileName}\" can't be opened and is set aside: {error.Message}");
            _stringSaver.SetAside(_fileName);
        }
        return default;
    }

    public string LoadStringFromSave() => _stringSaver.Load(_fileName);

    public void MakeSave<T>(T data) => _stringSaver.Save(GetStringForSave(data), _fileName);

    public string GetStringForSave<T>(T data) => _serializer.Serialize(data);

    /// <summary>
    /// T is object here, whatever the model's class.
    /// </summary>
    public void MakeAutoSave(object model) => MakeSave(model);
}
