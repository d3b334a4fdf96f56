@echo off
rem Builds everything and runs all tests but those that need a virtual display.
cd /d "%~dp0"
dotnet build --configuration Release --verbosity quiet && dotnet test tests --no-build --configuration Release --verbosity quiet %*
