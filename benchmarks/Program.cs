using BenchmarkDotNet.Running;
using Movra.Benchmarks;

// dotnet run -c Release --project benchmarks
// dotnet run -c Release --project benchmarks -- damaged-files 1000000
if (args is ["damaged-files", var count])
    DamagedFiles.Read(int.Parse(count));
else
    BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args.Length > 0 ? args : ["--filter", "*"]);
