/*
 * Stores named credentials as one JSON dictionary, encrypted with AES-GCM. Get and Set both begin
 * with Load, which decrypts the whole file, as nothing is kept in memory between calls. Set
 * changes one entry and has Save write everything anew, or deletes the file when no entry is left.
 * The file holds the nonce, then the tag, then the encrypted text; Load and Save must agree on
 * that order.
 */
using System.Security.Cryptography;
using System.Text.Json;
using Movra.Platform;

namespace Movra.Logic;

/// <summary>Credentials in an encrypted file of the data folder, with its key in a file that only its owner can read.</summary>
public sealed class EncryptedCredentialStore : ICredentialStore
{
    const string FileName = "credentials";
    const string KeyFileName = "credentials.key";
    const int KeyLength = 32;
    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    static readonly int NonceLength = AesGcm.NonceByteSizes.MaxSize;
    static readonly int TagLength = AesGcm.TagByteSizes.MaxSize;

    public string Get(string name) => Load().GetValueOrDefault(name, "");

    /// <summary>What can't be stored is reported, and has to be typed again the next time.</summary>
    public void Set(string name, string value)
    {
        var entries = Load();
        // A missing entry, an empty value and null count as the same, so removing what isn't there
        // writes nothing.
        if (entries.GetValueOrDefault(name, "") == (value ?? ""))
            return;
        entries.Remove(name);
        if (!string.IsNullOrEmpty(value))
            entries[name] = value;
        try
        {
            if (entries.Count > 0)
                Save(entries);
            else
                File.Delete(DataFolder.File(FileName)); // also where a disk has no room for another file
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DevConsole.LogError($"The sign-in can't be stored: {error.Message}");
        }
    }

    /// <summary>Without its key, or altered, the file holds nothing any more: the player signs in again.</summary>
    static Dictionary<string, string> Load()
    {
        try
        {
            if (!File.Exists(DataFolder.File(FileName)) || !File.Exists(DataFolder.File(KeyFileName)))
                return [];
            ReadOnlySpan<byte> file = File.ReadAllBytes(DataFolder.File(FileName));
            // With a nonce of 12 bytes and a tag of 16, anything under 28 bytes can't be split; a
            // file of 40 leaves 12 bytes of content.
            if (file.Length < NonceLength + TagLength)
                return [];
            var content = new byte[file.Length - NonceLength - TagLength];
            // A key of a length that AES doesn't know throws a CryptographicException here, as
            // does a tag that doesn't match in Decrypt. Both end in the catch below as an empty
            // dictionary.
            using var cipher = new AesGcm(File.ReadAllBytes(DataFolder.File(KeyFileName)), TagLength);
            cipher.Decrypt(file[..NonceLength], file[(NonceLength + TagLength)..], file[NonceLength..(NonceLength + TagLength)], content);
            return JsonSerializer.Deserialize<Dictionary<string, string>>(content) ?? [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or CryptographicException or JsonException)
        {
            DevConsole.LogWarning($"The stored sign-in can't be read: {error.GetType().Name}");
            return [];
        }
    }

    static void Save(Dictionary<string, string> entries)
    {
        var content = JsonSerializer.SerializeToUtf8Bytes(entries);
        var file = new byte[NonceLength + TagLength + content.Length];
        var nonce = file.AsSpan(0, NonceLength);
        // GCM must not use a nonce twice with the same key, so each save draws a new one.
        RandomNumberGenerator.Fill(nonce);
        using var cipher = new AesGcm(GetOrCreateKey(), TagLength);
        cipher.Encrypt(nonce, content, file.AsSpan(NonceLength + TagLength), file.AsSpan(NonceLength, TagLength));
        DataFolder.Replace(DataFolder.File(FileName), file);
    }

    static byte[] GetOrCreateKey()
    {
        var path = DataFolder.File(KeyFileName);
        // Only a key of exactly 32 bytes is used again; any other is replaced below, and what was
        // encrypted with it can't be read afterwards.
        if (File.Exists(path) && File.ReadAllBytes(path) is { Length: KeyLength } known)
            return known;
        Directory.CreateDirectory(DataFolder.Path);
        // CreateNew fails on an existing file, so a key of the wrong length has to go first.
        // Deleting a file that isn't there does nothing.
        File.Delete(path);
        var key = RandomNumberGenerator.GetBytes(KeyLength);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        // Setting this mode on Windows throws. Elsewhere the file is created with it, rather than
        // restricted after the key is written.
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = OwnerOnly;
        using var stream = new FileStream(path, options);
        stream.Write(key);
        return key;
    }
}
